/*
 * Maps the request to restore audio settings to its command, in the form registerCommands takes.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { AudioNotifications } from '#game/constants/audio/AudioNotifications';
import { RestoreAudioSettingsCommand } from './RestoreAudioSettingsCommand';

export const audioCommands: CommandList = [[AudioNotifications.RESTORE_USER_SETTINGS, RestoreAudioSettingsCommand]];
