/*
 * Brings the game up to date after it returns from the background. Sockets are revived at once;
 * then a scenario waits for pending changes to the standings, covers the screen, fetches fresh
 * data and redraws the lobby, the counters and a running game. If the fetch shows that the
 * player's team has changed, the scenario stops at a message instead. Otherwise the block is
 * lifted and the slower data is loaded behind the player's back. State noted before the fetch is
 * compared with the state after it to detect a change of team or season.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { refreshRequests } from '#game/controller/team/applications';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  type Steps,
  send,
  sendEvaluated,
  sendIf,
  showLoadingOverlay,
  unblockInputs,
  waitUntil,
} from '#game/model/actions/steps';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/**
 * Also the key of the input block: the block and both places that lift it must use the same name,
 * or input would stay blocked.
 */
const SCENARIO = ScenarioNames.RESUME_FROM_BACKGROUND_SCENARIO;

/** Catches up on what happened during a short absence. Chat, news and season follow while the player plays on. */
export class HandleApplicationResumeFromBackgroundCommand extends SimpleCommand {
  execute(): void {
    // Stands before the tutorial test, so the sockets are revived during a tutorial too.
    this.facade.retrieveProxy(SocketProviderProxy).reviveSockets();
    // An active tutorial is left undisturbed: no overlay, no fetch and no redraw.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    const player = this.facade.retrieveProxy(PlayerProxy);
    const network = this.facade.retrieveProxy(NetworkProxy);
    // The list is built at once, so isScreenShown is tested now, before the wait. The arrow
    // functions are read when their step runs, which is how the shield counter gets the fetched
    // balance.
    runScenario({
      name: SCENARIO,
      steps: [
        // The player need not wait for what only has to be over before his balances can be fetched.
        waitUntil(() => !network.isChangingStandings()),
        showLoadingOverlay(),
        blockInputs(SCENARIO),
        send(FlyingIconNotifications.DESTROY_ICONS, FlyingIconType.SHIELD),
        send(LowerUINotifications.RESET_AUTOSPIN),
        this.createFetchSteps(),
        send(LobbySceneNotifications.TeamScreen.UPDATE),
        send(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_DATA),
        send(LobbySceneNotifications.MatchScreen.UPDATE),
        send(LobbySceneNotifications.MatchScreen.UPDATE_SEGMENTS),
        sendEvaluated(
          ScoreNotifications.UPDATE_COUNTER,
          (): GoodsRewardVO => ({ type: GoodsType.SHIELD, value: player.shields }),
        ),
        isScreenShown(MediatorNames.GAME_CONTROLLER) &&
          send(LobbySceneNotifications.Game.UPDATE_AFTER_RESUME_FROM_BACKGROUND),
        unblockInputs(SCENARIO),
        hideLoadingOverlay(),
        this.createUnblockedSteps(),
      ],
    });
  }

  /** A player who was kicked or accepted elsewhere has nothing to catch up on: the message's button reloads. */
  private createFetchSteps(): Steps {
    const teams = this.facade.retrieveProxy(TeamProxy);
    // Example: with teamId 'a' before the fetch and team 'b' after it, isMyTeam('a') is false and
    // the player has moved. With no team before, a team afterwards counts as a move if hasApplied
    // was true, and as the player's own joining if it was false.
    let teamId: string | undefined;
    let hasApplied = false;
    // Without an application, a first team is one that the player has joined himself.
    const hasMoved = () =>
      teamId === undefined ? hasApplied && teams.getMyTeam() !== undefined : !teams.isMyTeam(teamId);
    // The branch for a moved player lifts the block and the overlay itself, because pause() keeps
    // the scenario from reaching the steps in execute that do so, and the message's button must be
    // clickable.
    return [
      call(() => {
        // Noted in a step rather than while the list is built, so that a join or departure
        // finished during the wait is not mistaken for a move. It must come before the fetch,
        // which may replace the team.
        teamId = teams.getMyTeam()?.id;
        hasApplied = teams.hasApplied;
      }),
      this.facade.retrieveProxy(LoadingProxy).createResumeFromBackgroundLoadingActionsWithBlock(),
      onlyIf(hasMoved, [unblockInputs(SCENARIO), hideLoadingOverlay(), call(() => this.tellOfMove(teams)), pause()]),
    ];
  }

  private tellOfMove(teams: TeamProxy): void {
    // Read after the fetch, so this is the new team. A player who went from one team to another
    // gets the accepted message with the new name; one left without a team gets the reload
    // message.
    const team = teams.getMyTeam();
    const message = team ? teams.createAcceptedMessage(team.name) : teams.createReloadMessage();
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }

  /** What a socket that was down has missed beside the matches: messages, applications, start bonuses, the season's end. */
  private createUnblockedSteps(): Steps {
    const season = this.facade.retrieveProxy(SeasonProxy);
    // Copied while the steps are built, before anything is fetched. If it is 7 here and the proxy
    // holds 8 when the last step runs, SEASON_ENDED is sent; if both are 7, nothing is.
    const { seasonNumber } = season;
    // The load comes first so that the news and chat updates draw what it has brought.
    return [
      this.facade.retrieveProxy(LoadingProxy).createResumeFromBackgroundLoadingActionsWithoutBlock(),
      send(LobbySceneNotifications.NewsScreen.UPDATE),
      send(LobbySceneNotifications.ChatScreen.UPDATE_CHAT),
      call(refreshRequests),
      send(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS),
      sendIf(() => season.seasonNumber !== seasonNumber, SeasonNotifications.SEASON_ENDED, true),
    ];
  }
}
