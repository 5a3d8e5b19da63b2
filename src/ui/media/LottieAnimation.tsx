export { LottieView as LottieAnimation } from '@/platform/LottieView';
