export const FeatureNotifications = {
  HANDLE_RESPONSE: 'featureLevelsHandleResponse',
} as const;
