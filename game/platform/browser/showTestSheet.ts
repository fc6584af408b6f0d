/*
 * Builds a modal dialog from a description and resolves with the choice of the button clicked.
 * Buttons and Escape alike end in the dialog's close event, the one place where the sheet is
 * removed and the promise resolved.
 */
import './testSheet.css';

interface TestSheet<Choice> {
  /** Says that this is a test. */
  ribbon: string;
  label: string;
  title: string;
  text: string;
  /** The ways in which it goes well, each with a short mark. */
  choices: { choice: Choice; mark: string; caption: string }[];
  /**
   * The choice must be a string here because it also serves as a CSS class, as in `mishap fail`.
   */
  mishaps: { choice: Choice & string; caption: string }[];
}

/** The dialog of a stand-in service. Escape, like a phone's back button, cancels. */
export function showTestSheet<Choice>({
  ribbon,
  label,
  title,
  text,
  choices,
  mishaps,
}: TestSheet<Choice>): Promise<Choice | 'cancel'> {
  const sheet = element('dialog', 'test-sheet');
  // Keeps this value unless a button overwrites it, which is how Escape comes to cancel.
  let chosen: Choice | 'cancel' = 'cancel';
  const button = (className: string, choice: Choice, ...content: (Node | string)[]) =>
    Object.assign(element('button', className, ...content), {
      onclick() {
        chosen = choice;
        sheet.close();
      },
    });
  // Hidden from screen readers, so that a button is read by its caption alone.
  const markOf = (mark: string) => Object.assign(element('span', 'mark', mark), { ariaHidden: 'true' });

  sheet.ariaLabel = label;
  sheet.append(
    element('div', 'ribbon', ribbon),
    element('h1', '', title),
    element('p', '', text),
    ...choices.map(({ choice, mark, caption }) => button('choice', choice, markOf(mark), caption)),
    element('footer', '', ...mishaps.map(({ choice, caption }) => button(`mishap ${choice}`, choice, caption))),
  );
  // Must come before `showModal`, which throws for a dialog outside the document.
  document.body.append(sheet);
  sheet.showModal();
  return new Promise((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve(chosen);
    };
  });
}

/**
 * Strings in the content become text nodes, so markup in them is shown and not parsed.
 */
function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, className: string, ...content: (Node | string)[]) {
  const created = document.createElement(tag);
  created.className = className;
  created.append(...content);
  return created;
}
