import type { AppRelease } from './appRelease.types';

export const appRelease: AppRelease = { version: 'web', build: '0' };
