import type { Service } from '../service/createService';
import { openApp } from './app';

/** A phone whose owner is another member than the test's first one; "none" is a visitor. */
export const openAppOf = (service: Service, member: string, path: string) =>
  openApp(service, `/stand-in/log-in?member=${member}&back=${service.url}${path}`);
