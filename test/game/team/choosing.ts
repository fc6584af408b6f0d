/** The team lists and the wizard, as a player works them. */
import { vi } from 'vitest';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ScrollView } from '#engine/ui/ScrollView';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import type { Backend } from '#server/Backend';
import type { Team } from '#server/world/State';
import { playFor, startGameBackend, startQuietBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import type { TestGame } from '#test/support/game';
import { enterLobby, launchOnline, press, requireShown, shown, signUp, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { enterTutorial, playTutorial } from '#test/support/tutorial';

/**
 * What the three starters in this module return, so that a test can take any of them as its
 * opening.
 */
type Started = Awaited<ReturnType<typeof atTeamSelection>>;

/** A guest who has just kept his nickname. Unless it is his first session, he sees the whole list. */
export async function atTeamSelection({ firstSession = false, prepare = (_: Backend): unknown => undefined } = {}) {
  const backend = await startGameBackend({ seating: 'none', lively: false });
  backend.switches.forNewcomer(() => prepare(backend));
  // Stubbed on the prototype, so it holds for whichever instance the client uses. It has to come
  // before the launch, or the real value might be read first.
  if (!firstSession) vi.spyOn(MonitoringProxy.prototype, 'firstSession', 'get').mockReturnValue(false);
  const game = await launchOnline(backend);
  await signUp();
  await until(() => shown('TeamSelectionLine'));
  await settle();
  return { backend, game };
}

export async function inTransferWindow(prepare = (_: Backend): unknown => undefined): Promise<Started> {
  const backend = await startQuietBackend(prepare);
  const game = await enterLobby(backend);
  await openTransferWindow();
  return { backend, game };
}

export async function openTransferWindow(): Promise<void> {
  // The team screen may be open already, so the button is pressed only when its content does not
  // show.
  if (!shown('TeamContent')) await press('TeamButton');
  await press('TransfersButton');
  await until(() => shown('TransferWindow'));
  await settle();
}

/**
 * The extra time runs after input is allowed again, so that what follows the unblocking is done
 * before the caller looks.
 */
export async function settle(): Promise<void> {
  await until(() => isAllowed());
  await playFor(100);
}

/**
 * A path must lead to something that shows, while a node is tapped without such a check.
 */
export async function touch(target: string | Node): Promise<void> {
  tap(typeof target === 'string' ? requireShown(target) : target);
  await settle();
}

/**
 * Replaces the whole text and leaves the box without the return key; search() adds the tap on the
 * button.
 */
export async function type({ host }: TestGame, box: string, text: string): Promise<void> {
  tap(requireShown(box));
  host.textInput.replaceAll(text);
  host.textInput.leave();
  await playFor(50);
}

export async function search(game: TestGame, text: string): Promise<void> {
  await type(game, 'Search/EditBox', text);
  await touch('SearchButton');
}

/** The lines of the list that shows. */
export function lines() {
  // A snapshot of the moment: call it again after a change. The index is the place among the
  // children, which listedTeam takes as the place in the sample.
  return requireShown('TeamList/ScrollView/Mask/Content').children.map((node, index) => {
    const button = node.require('Buttons/JoinButton');
    // A visible price that reads 500 comes out as "500", or as "500 in red" when its label is red;
    // a hidden one is undefined.
    const price = button.require('Layout/PriceLabel');
    return {
      index,
      node,
      button,
      name: textIn(node, 'NameGroup/NameLabel'),
      caption: textIn(button, 'Layout/Label'),
      isEnabled: button.requireComponent(ButtonAnimatedComponent).interactable,
      isPending: node.require('Buttons/ApprovalPendingLabel').active,
      isFull: isRed(node.require('Stats/MembersLabel')),
      price: price.active ? `${textIn(button, 'Layout/PriceLabel')}${isRed(price) ? ' in red' : ''}` : undefined,
    };
  });
}

export const isRed = (node: Node) => node.color.equals(Colors.LABEL_RED);

/** Scrolls the first line with that caption into view. */
export async function lineToTap(caption: string) {
  const line = lines().find((each) => each.caption === caption);
  if (!line) throw new Error(`No line reads ${caption}`);
  const scroll = requireShown('TeamList/ScrollView').requireComponent(ScrollView);
  // Rows lie at negative y. One at -300 with a height of 100 gives an offset of 200, a row's
  // height short of its position.
  scroll.scrollToOffset({ x: 0, y: -line.node.y - line.node.height });
  await playFor(50);
  return line;
}

/**
 * Gives the server's own team for a line, so that a test can change it behind the client's back.
 * Results of a search go before the sample, as the index counts in the list that shows; an index
 * beyond its end throws.
 */
export function listedTeam({ world }: Backend, { index }: { index: number }): Team {
  const teams = facade.retrieveProxy(TeamProxy);
  return world.teams.get((teams.getSearchSample() ?? teams.getTeamSample() ?? [])[index].id);
}

export const myTeam = () => facade.retrieveProxy(TeamProxy).getMyTeam();

export const asked = ({ requests }: Backend, path: string) => requests.filter((each) => each.path.endsWith(path));

/** A newcomer whose tutorial has no steps, at the lobby's team list. */
export async function atTutorialEnd(): Promise<Started> {
  // Keeps the first entry alone and empties its steps, so that playTutorial has none to go
  // through.
  const { backend, ...game } = await enterTutorial(([first]) => [{ ...first, steps: [] }]);
  await playTutorial();
  await playFor(1000);
  // Forgets what was recorded during the tutorial, so that a test sees just what its own taps
  // cause.
  game.recorder.clear();
  return { backend, game };
}

/**
 * An action without a name becomes an empty array, which flatMap drops, so the result holds names
 * alone.
 */
export const runningScenarios = () =>
  facade
    .retrieveProxy(ModelActionsProxy)
    .getAllActions()
    .flatMap((action) => action.getActionName() ?? []);
