import { Platform } from 'react-native';
import { getEnvironment } from '@/core/config/environment';

/** Whether the build goes to travellers, or is the last one before it. */
const isPublished = (): boolean => ['PROD', 'RELEASE'].includes(getEnvironment());

/** The id, blank in builds that travellers get: for labels that must not be read out there. */
// Kept, though nothing uses it yet.
export const getTestID = (id = ''): string => (isPublished() ? '' : id);

/** On Android the automation finds a view by its label, so the label is the test id; iOS needs none. */
export const getAccessibilityLabel = (testID?: string): string | undefined =>
  testID && Platform.OS === 'android' ? testID : undefined;

/** That label for a component that shows text; travellers' builds have none, and leave the words to the screen reader. */
export const getTextLabel = (testID?: string): string | undefined =>
  isPublished() ? undefined : getAccessibilityLabel(testID);
