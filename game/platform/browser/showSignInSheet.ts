/*
 * Offers a fixed set of test players in the test sheet, and resolves with the whole identity
 * picked or with the name of a mishap.
 */
import type { SignInChoice, SignInService, TestIdentity } from '../testSignIn/TestAccount';
import { showTestSheet } from './showTestSheet';

/**
 * The `id` becomes part of the token that `TestAccount` builds, so changing one makes another
 * player of it: `alex` at Google gives `test-google-alex`.
 */
const IDENTITIES: readonly TestIdentity[] = [
  { id: 'alex', givenName: 'Alex', familyName: 'Striker' },
  { id: 'robin', givenName: 'Robin', familyName: 'Keeper' },
  { id: 'sam', givenName: 'Sam', familyName: 'Winger' },
];

export function showSignInSheet(service: SignInService): Promise<SignInChoice> {
  return showTestSheet<SignInChoice>({
    ribbon: 'TEST SIGN-IN',
    label: `${service} test sign-in`,
    title: `Continue with ${service}`,
    text: `Nothing is sent to ${service}. Pick a test player, or how the sign-in goes wrong.`,
    choices: IDENTITIES.map((choice) => ({
      choice,
      mark: choice.givenName[0] + choice.familyName[0],
      caption: `${choice.givenName} ${choice.familyName}`,
    })),
    mishaps: [
      { choice: 'fail', caption: 'Fail' },
      { choice: 'silent', caption: 'Stay silent' },
      { choice: 'cancel', caption: 'Cancel' },
    ],
  });
}
