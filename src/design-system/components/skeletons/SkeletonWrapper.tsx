import type { SkeletonProps } from './Skeleton';
import { Skeleton } from './Skeleton';

/** Holds the place of its children while they load, then is nothing but them. */
export function SkeletonWrapper({
  isLoading = false,
  children,
  ...placeholder
}: SkeletonProps & { isLoading?: boolean }) {
  return isLoading ? <Skeleton {...placeholder}>{children}</Skeleton> : children;
}
