import { expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TimeUtils } from '#game/utils/TimeUtils';
import { startGameBackend, until } from '#test/support/backend';
import { openFromCarousel } from '#test/support/rankings';
import { enterLobby, press, requireShown, shown, textAt } from '#test/support/road';

const NEW_YEARS_EVE = Date.parse('2030-12-31T22:00Z');

/** A worker thread cannot change its time zone, so the local calendar is shifted by hand. */
function liveAheadOfUtc(hours: number): void {
  const local = (date: Date) => new Date(date.getTime() + hours * TimeUtils.MS_PER_HOUR);
  const getters = { getFullYear: 'getUTCFullYear', getMonth: 'getUTCMonth', getDate: 'getUTCDate' } as const;
  for (const name of ['getFullYear', 'getMonth', 'getDate'] as const) {
    vi.spyOn(Date.prototype, name).mockImplementation(function (this: Date) {
      return local(this)[getters[name]]();
    });
  }
}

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
