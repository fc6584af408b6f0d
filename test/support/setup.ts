/**
 * Runs before each test file. The files share their processes, since loading the game takes longer than most of them,
 * and yet each must find what it would find alone.
 */
import { vi } from 'vitest';
import { resetModules } from './moduleState';

vi.useRealTimers();
resetModules();
