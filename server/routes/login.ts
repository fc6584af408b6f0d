/*
 * Logins of several kinds run through one path: the request body is read into a login request, the
 * accounts find or make the person, and a session is opened for the answer. The route's path alone
 * settles the platform; the body has no say in it. These routes are open, since the caller has no
 * session yet.
 */
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { SegmentationType } from '#game/constants/user/SegmentationType';
import { SegmentationUserType } from '#game/constants/user/SegmentationUserType';
import type { LoginJson, UserInfoJson } from '#game/model/network/wire/user';
import { pictureAddress } from '../answers/player';
import type { Body } from '../Body';
import { openPost, Service } from '../http/Route';
import { hasSignInPlatform, type LoginRequest } from '../world/Accounts';
import type { Person } from '../world/State';
import type { World } from '../world/World';

/**
 * Each entry becomes a login route below, so another platform needs just a line here.
 */
const PLATFORM_BY_PATH = {
  '/login/guest': SocialPlatformType.GUEST,
  '/login/stageGuest': SocialPlatformType.STAGE_GUEST,
  '/login/fbStandalone': SocialPlatformType.FB_STANDALONE,
  '/login/google': SocialPlatformType.GOOGLE_STANDALONE,
  '/login/apple': SocialPlatformType.APPLE_STANDALONE,
};

/** Their tokens are short-lived, so the client gets one of ours for its later logins. */
const CUSTOM_TOKEN_PLATFORMS = [SocialPlatformType.GOOGLE_STANDALONE, SocialPlatformType.APPLE_STANDALONE];

/** For the texts that an account keeps as they came. */
const MAX_KEPT_LENGTH = 100;

export const loginRoutes = Object.entries(PLATFORM_BY_PATH).map(([path, platform]) =>
  openPost(Service.USER, path, ({ world, origin, body }) => logIn(world, readRequest(platform, body), origin)),
);

/**
 * Only the token is read as a required text; the other texts are optional. The install id and
 * region carry the explicit length limit because the account keeps them.
 */
function readRequest(platform: SocialPlatformType, body: Body): LoginRequest {
  return {
    platform,
    token: body.text('authToken'),
    isTokenCustom: body.flag('isTokenCustom'),
    guestKey: body.optionalText('guestKey'),
    installId: body.optionalText('guid', MAX_KEPT_LENGTH),
    name: body.optionalText('name'),
    avatar: body.optionalText('avatar'),
    region: body.optionalText('region', MAX_KEPT_LENGTH),
    referrerKey: body.optionalText('referrerKey'),
  };
}

function logIn({ accounts }: World, request: LoginRequest, origin: string): LoginJson {
  // The outcome drives two flags of the answer: 'created' sets firstLogin, 'attached' sets
  // accountAttached, and with anything else both are false.
  const { person, outcome } = accounts.logIn(request);
  const answer: LoginJson = {
    authToken: request.token,
    userInfo: userInfo(person, origin),
    sessionInfo: { sessionId: accounts.openSession(person) },
    firstLogin: outcome === 'created',
    accountAttached: outcome === 'attached',
    originGuid: person.account.installId,
    removeReferrerKey: request.referrerKey !== undefined,
    socialConnectionRewardAvailable: !hasSignInPlatform(person),
  };
  // A client that already came with a custom token gets the same one back; one that came with the
  // platform's token gets a newly issued one. Other platforms get no customToken.
  if (CUSTOM_TOKEN_PLATFORMS.includes(request.platform)) {
    answer.customToken = request.isTokenCustom ? request.token : accounts.issueCustomToken(person);
  }
  return answer;
}

/**
 * Credentials go out as type and digest. Both segmentation types are fixed to A, so all accounts
 * get the same variant.
 */
function userInfo(person: Person, origin: string): UserInfoJson {
  const { id, name, account } = person;
  return {
    userId: id,
    nickname: name,
    avatarUrl: pictureAddress(person, origin),
    userCredentials: account.credentials.map((each) => ({ credentialType: each.type, credentialValue: each.digest })),
    segmentationType: {
      [SegmentationType.MATH]: SegmentationUserType.A,
      [SegmentationType.TUTORIAL]: SegmentationUserType.A,
    },
  };
}
