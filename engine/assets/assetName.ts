/** The last segment of an asset's path. */
export const assetName = (path: string): string => path.slice(path.lastIndexOf('/') + 1);
