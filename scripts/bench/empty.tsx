import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What any app costs: the same tools and no more than a word. */
registerRootComponent(() => <Text>Home</Text>);
