/*
 * A plain view is enough here, since browsers announce live regions themselves.
 */
import { View } from 'react-native';

export const News = View;
