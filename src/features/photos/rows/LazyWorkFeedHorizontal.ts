export { WorkFeedHorizontal as LazyWorkFeedHorizontal } from './WorkFeedHorizontal';
