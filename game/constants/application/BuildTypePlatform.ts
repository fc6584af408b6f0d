/** The platform that a build is made for. */
export enum BuildTypePlatform {
  BROWSER = 0,
  AMAZON = 1,
  ANDROID = 2,
  IOS = 3,
}

/** The platform's name as debug reports give it. */
export function getName(platform: BuildTypePlatform): string {
  return BuildTypePlatform[platform]?.toLowerCase() ?? '-';
}
