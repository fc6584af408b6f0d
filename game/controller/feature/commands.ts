/*
 * Routes the features' response to the command that stores it, the only notification this list
 * deals with.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { FeatureNotifications } from '#game/constants/feature/FeatureNotifications';
import { HandleFeatureLevelsResponseCommand } from './HandleFeatureLevelsResponseCommand';

export const featureCommands: CommandList = [
  [FeatureNotifications.HANDLE_RESPONSE, HandleFeatureLevelsResponseCommand],
];
