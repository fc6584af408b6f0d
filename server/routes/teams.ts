/*
 * Team requests fall into two groups: those open to a player, such as searching, joining, applying
 * and founding, and those for a captain, who updates the team, decides on applications and manages
 * members. Captain routes first pass through a check that yields the caller's own team, so the
 * body never chooses which team is led. Answers are built after the change, so they carry the new
 * gold, transfers and applications.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import type {
  AcceptApplicationJson,
  ApplyTeamJson,
  FreeTransfersJson,
  TeamApplicationsJson,
  TeamUpdateJson,
  TransfersJson,
  ValidateStringsJson,
} from '#game/model/network/wire/team';
import { applicationsAnswer, teamAnswer } from '../answers/team';
import { type Call, get, lookUp, post, Service } from '../http/Route';
import { outdated } from '../Refusal';
import { gold, TEAM_RULES } from '../world/rules';
import type { Application, Player, Team } from '../world/State';
import { isTeamDescription, isTeamName, readTeamDesign } from '../world/teamDesign';

/**
 * The team comes from the body's teamId, not from the caller's membership.
 */
const namedTeam = ({ world, body }: Call) => world.teams.get(body.text('teamId'));
const teamsAnswer = ({ world, me }: Call, teams: Team[]) => teams.map((team) => teamAnswer(world, team, me));
const sampleAnswer = (call: Call) => teamsAnswer(call, call.world.transfers.sample(call.me));
/**
 * Reads the balance at the moment of the call, so it belongs after a payment.
 */
const goldAnswer = ({ world, me }: Call) => gold(world.wallets.balance(me, GoodsType.GOLD));

function freeTransfersAnswer({ world: { transfers }, me }: Call): FreeTransfersJson {
  return { freeTransferAvailable: transfers.isFree(me), freeTransfersLeft: transfers.freeLeft(me) };
}

/**
 * Applying, cancelling and processing a rejection share this answer, as the client needs the same
 * two things after each: its free transfers and its gold.
 */
const applicantAnswer = (call: Call): ApplyTeamJson => ({ ...freeTransfersAnswer(call), gold: goldAnswer(call) });

/** The region that a body names is not consulted: the account's country counts. */
const playerRoutes = [
  lookUp(Service.GAME, '/team/info', (call) => teamAnswer(call.world, namedTeam(call), call.me)),

  lookUp(Service.GAME, '/team/getSample', sampleAnswer),

  lookUp(
    Service.GAME,
    '/team/getTransfers',
    (call): TransfersJson => ({ teamSample: sampleAnswer(call), ...freeTransfersAnswer(call) }),
  ),

  lookUp(Service.GAME, '/team/find', (call) =>
    teamsAnswer(call, call.world.transfers.search(call.me, call.body.text('text'))),
  ),

  post(Service.GAME, '/team/join', (call) => call.world.transfers.join(call.me, namedTeam(call))),

  post(Service.GAME, '/team/leave', ({ world, me }) => world.transfers.leave(me)),

  post(Service.GAME, '/team/applyForTeam', (call) => {
    // The application goes first, so the answer counts whatever it cost.
    call.world.applications.apply(call.me, namedTeam(call));
    return applicantAnswer(call);
  }),

  post(Service.GAME, '/team/cancelApplication', (call) => {
    call.world.applications.cancel(call.me, namedTeam(call));
    return applicantAnswer(call);
  }),

  lookUp(Service.GAME, '/team/processTeamRejection', applicantAnswer),

  lookUp(
    Service.GAME,
    '/team/validateStrings',
    ({ body }): ValidateStringsJson => ({
      nameValid: isTeamName(body.optionalText('name') ?? ''),
      descriptionValid: isTeamDescription(body.optionalText('description') ?? ''),
    }),
  ),

  post(Service.GAME, '/team/create', ({ world, me, body }) => {
    // Read before the payment, so a design that is refused costs nothing.
    const design = readTeamDesign(body);
    world.wallets.pay(me, gold(TEAM_RULES.createPrice));
    // Founding returns the new team, which is answered as its founder sees it.
    return teamAnswer(world, world.founder.foundOwnTeam(me, design), me);
  }),
];

/**
 * Gives the team that the caller leads, or throws. A caller without a team fails the same test,
 * since an undefined captain id never equals the own id.
 */
function ledTeam({ world, me }: Call): Team {
  const team = world.teams.of(me);
  if (team?.captainId !== me.id) throw outdated('Only the captain may do that');
  return team;
}

/**
 * Finds the player whom the body names and insists on a member of the given team. An unknown id
 * fails too, as its team id is undefined. The captain himself is ruled out, so he can neither kick
 * nor appoint himself.
 */
function namedMember(call: Call, team: Team): Player {
  const member = call.world.players.find(call.body.text('userToModify'));
  if (member?.teamId !== team.id || member === call.me) throw outdated('No such team-mate');
  return member;
}

/** An application may end while the captain's answer is on its way. That is no fault of his, and gets no data. */
function answerApplication(
  call: Call,
  decide: (team: Team, application: Application) => void,
): AcceptApplicationJson | undefined {
  // The captain check throws before any application is looked up, and the search is confined to
  // his team.
  const team = ledTeam(call);
  const application = call.world.applications.find(team, call.body.text('applingUser'));
  if (!application) return undefined;
  decide(team, application);
  // Read after the decision, so it shows an expiry that the decision may have changed.
  return { expirationTime: application.expires };
}

const captainRoutes = [
  post(Service.GAME, '/team/update', (call): TeamUpdateJson => {
    const { world, me, body } = call;
    const team = ledTeam(call);
    // As in founding, reading the design precedes the payment, and the captain check precedes
    // both.
    const design = readTeamDesign(body);
    world.wallets.pay(me, gold(TEAM_RULES.updatePrice));
    // Changes the team in place: whoever holds this record sees the new design, and fields that
    // the design lacks stay as they were.
    Object.assign(team, design);
    // Tested after the assignment, so the new setting counts. A team that takes players without
    // approval has its waiting applications settled at once, and the answer below lists what
    // remains.
    if (!team.needsApproval) world.applications.settle(team);
    return { gold: goldAnswer(call), team: teamAnswer(world, team, me), applications: applicationsAnswer(world, team) };
  }),

  get(
    Service.GAME,
    '/team/applications',
    (call): TeamApplicationsJson => ({ applications: applicationsAnswer(call.world, ledTeam(call)) }),
  ),

  post(Service.GAME, '/team/acceptApplication', (call) =>
    answerApplication(call, (team, application) => call.world.applications.accept(team, application)),
  ),

  post(Service.GAME, '/team/cancelApplicationApprove', (call) =>
    answerApplication(call, (_, application) => call.world.applications.cancelAcceptance(application)),
  ),

  post(Service.GAME, '/team/rejectApplication', (call) =>
    answerApplication(call, (team, application) => call.world.applications.reject(team, application)),
  ),

  post(Service.GAME, '/team/kickUser', (call) => {
    const team = ledTeam(call);
    call.world.teams.kick(team, namedMember(call, team));
  }),

  post(Service.GAME, '/team/transferCaptain', (call) => {
    const team = ledTeam(call);
    // The member is looked up within the led team, so the captaincy cannot go to an outsider.
    call.world.teams.appointCaptain(team, namedMember(call, team));
  }),
];

export const teamRoutes = [...playerRoutes, ...captainRoutes];
