import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { startGameBackend, until } from '#test/support/backend';
import { liveAheadOfUtc } from '#test/support/calendar';
import { openFromCarousel } from '#test/support/rankings';
import { enterLobby, press, requireShown, shown, textAt } from '#test/support/road';

const NEW_YEARS_EVE = Date.parse('2030-12-31T22:00Z');

const leagueDays = () =>
  requireShown('ScheduleTab/ButtonScrollView/Layout').children.map(
    (day) => day.requireComponent(Label, 'OtherDayLabel').string,
  );

it.each([14, -11])("keeps the days in order on New Year's Eve, %i hours ahead of UTC", async (hours) => {
  liveAheadOfUtc(hours);
  await enterLobby(await startGameBackend({ lively: false }, NEW_YEARS_EVE));

  await openFromCarousel('League');
  await press('Tabs/ScheduleButton');
  expect(leagueDays().slice(0, 3)).toEqual(['TODAY', 'TOMORROW', 'FUTURE']);
  await press('BackButtonContainer');

  facade.sendNotification(LobbySceneNotifications.TournamentScreen.OPEN_CLICKED, MatchType.NATIONAL_CUP);
  await until(() => shown('TournamentScreen'));
  expect([textAt('CenterButton/DayLabel'), textAt('TopBack/DayLabel')]).toEqual(['CURRENT', 'JANUARY 02']);
  expect(textAt('RightButton/DayLabel')).toMatch(/^JANUARY 0\d$/);
});
