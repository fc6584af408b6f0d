/*
 * Builds a new platform from fakes and in-memory stores at each call, so that tests need not share
 * one.
 */
import type { KeyValueStore } from '#game/platform/KeyValueStore';
import { MemoryStore } from '#game/platform/MemoryStore';
import type { Platform } from '#game/platform/Platform';
import { SandboxStore } from '#game/platform/SandboxStore';
import type { StorePlugin } from '#game/platform/StorePlugin';
import { FakeHttp } from './FakeHttp';
import { FakePeers } from './FakePeers';
import { FakePhone } from './FakePhone';
import { FakeServices } from './FakeServices';
import { createFakeSignIn } from './FakeSignIn';
import { FakeSockets } from './FakeSockets';

/** A fake for every port. */
export function createTestPlatform() {
  // `satisfies` checks the object against the interface but keeps the types of the fakes, so tests
  // reach their extra members without a cast. The two fields with `as` are widened, so a test may
  // set or unset them.
  return {
    storage: new MemoryStore(),
    credentialStore: undefined as KeyValueStore | undefined,
    phone: new FakePhone(),
    store: new SandboxStore() as StorePlugin | undefined,
    http: new FakeHttp(),
    sockets: new FakeSockets(),
    peers: new FakePeers(),
    signIn: createFakeSignIn(),
    services: new FakeServices(),
  } satisfies Platform;
}

export type TestPlatform = ReturnType<typeof createTestPlatform>;
