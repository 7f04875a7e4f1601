export { useIropsViewModel } from './rules/useIropsViewModel';
