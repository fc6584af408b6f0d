declare module 'virtual:art' {
  /** Where the manifest's files are served. */
  export const baseUrl: string;
  export const manifest: import('#engine/assets/ArtManifest').ArtManifest;
}
