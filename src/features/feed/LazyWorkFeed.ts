export { WorkFeed as LazyWorkFeed } from './WorkFeed';
