/** Login platforms. The values are stored on the device and serve as credential types. */
export enum SocialPlatformType {
  FB_STANDALONE = 'FB_STANDALONE',
  GOOGLE_STANDALONE = 'GOOGLE_STANDALONE',
  APPLE_STANDALONE = 'APPLE_STANDALONE',
  GUEST = 'GUEST',
  STAGE_GUEST = 'STAGE_GUEST',
}
