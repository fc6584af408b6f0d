import type { SignInChoice, SignInService, TestIdentity } from '../testSignIn/TestAccount';
import './signInSheet.css';

const IDENTITIES: readonly TestIdentity[] = [
  { id: 'alex', givenName: 'Alex', familyName: 'Striker' },
  { id: 'robin', givenName: 'Robin', familyName: 'Keeper' },
  { id: 'sam', givenName: 'Sam', familyName: 'Winger' },
];

const MISHAPS = { fail: 'Fail', silent: 'Stay silent', cancel: 'Cancel' } as const;

/** The dialog of the stand-in sign-in services. Escape, like a phone's back button, cancels. */
export function showSignInSheet(service: SignInService): Promise<SignInChoice> {
  const sheet = element('dialog', 'sign-in-sheet');
  let choice: SignInChoice = 'cancel';
  const button = (className: string, chosen: SignInChoice, ...content: (Node | string)[]) =>
    Object.assign(element('button', className, ...content), {
      onclick() {
        choice = chosen;
        sheet.close();
      },
    });

  sheet.ariaLabel = `${service} test sign-in`;
  sheet.append(
    element('div', 'ribbon', 'TEST SIGN-IN'),
    element('h1', '', `Continue with ${service}`),
    element('p', '', `Nothing is sent to ${service}. Pick a test player, or how the sign-in goes wrong.`),
    ...IDENTITIES.map((identity) => {
      const { givenName, familyName } = identity;
      const initials = element('span', 'initials', givenName[0] + familyName[0]);
      initials.ariaHidden = 'true';
      return button('identity', identity, initials, `${givenName} ${familyName}`);
    }),
    element(
      'footer',
      '',
      ...(['fail', 'silent', 'cancel'] as const).map((each) => button(`mishap ${each}`, each, MISHAPS[each])),
    ),
  );
  document.body.append(sheet);
  sheet.showModal();

  return new Promise((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve(choice);
    };
  });
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, className: string, ...content: (Node | string)[]) {
  const created = document.createElement(tag);
  created.className = className;
  created.append(...content);
  return created;
}
