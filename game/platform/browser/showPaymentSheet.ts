/*
 * Asks on a test sheet how a sandbox purchase shall end and hands back the choice.
 */
import type { PaymentChoice } from '../SandboxStore';
import { showTestSheet } from './showTestSheet';

/**
 * Underscores in the id become spaces in the title: `coin_pack_1` is shown as `Buy "coin pack 1"`.
 */
export function showPaymentSheet(productId: string): Promise<PaymentChoice> {
  return showTestSheet<PaymentChoice>({
    ribbon: 'TEST PURCHASE',
    label: 'Test purchase',
    title: `Buy "${productId.replaceAll('_', ' ')}"`,
    text: 'No money is charged. Pay, or pick how the purchase goes wrong.',
    choices: [{ choice: 'pay', mark: '$', caption: 'Pay' }],
    mishaps: [
      { choice: 'fail', caption: 'Fail' },
      { choice: 'cancel', caption: 'Cancel' },
    ],
  });
}
