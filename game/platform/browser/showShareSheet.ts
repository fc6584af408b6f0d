/*
 * Asks through the test sheet how a share should end, and copies the link itself when that is the
 * choice.
 */
import type { ShareOptions } from '../PhoneBridge';
import { showTestSheet } from './showTestSheet';

type ShareChoice = 'copy' | 'fail' | 'cancel';

export async function showShareSheet({ message, url }: ShareOptions) {
  const choice = await showTestSheet<ShareChoice>({
    ribbon: 'TEST SHARING',
    label: 'Test sharing',
    title: message,
    text: url,
    choices: [{ choice: 'copy', mark: '+', caption: 'Copy the link' }],
    mishaps: [
      { choice: 'fail', caption: 'Fail' },
      { choice: 'cancel', caption: 'Cancel' },
    ],
  });
  // A failure rejects, while a cancel resolves with `completed` false, so callers meet two
  // different endings.
  if (choice === 'fail') throw new Error('The test sharing failed, as chosen');
  // Awaited, so that a refused clipboard write rejects instead of counting as completed.
  if (choice === 'copy') await navigator.clipboard.writeText(url);
  return { completed: choice === 'copy' };
}
