export { UnpaidCollabsIcon as TipsIcon } from '@/ui/icons/UnpaidCollabsIcon';
