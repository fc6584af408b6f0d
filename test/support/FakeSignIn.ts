import { MemoryStore } from '#game/platform/MemoryStore';
import type { SignInServices } from '#game/platform/SignInServices';
import { createTestSignIn } from '#game/platform/testSignIn/createTestSignIn';
import type { SignInChoice, SignInService, TestIdentity } from '#game/platform/testSignIn/TestAccount';

export const ALEX: TestIdentity = {
  id: 'alex',
  givenName: 'Alex',
  familyName: 'Striker',
  picture: 'https://pictures.test/alex.png',
};

interface FakeSignIn extends SignInServices {
  /** How the dialogs are answered from now on. */
  choice: SignInChoice;
  /** The dialogs shown so far. */
  readonly dialogs: SignInService[];
}

/** The stand-in services with a scripted player. For any other mishap, spy on the call: `vi.spyOn(signIn.google, …)`. */
export function createFakeSignIn(): FakeSignIn {
  const services = createTestSignIn(new MemoryStore(), async (service) => {
    fake.dialogs.push(service);
    return fake.choice;
  });
  const fake: FakeSignIn = { ...services, choice: ALEX, dialogs: [] };
  return fake;
}
