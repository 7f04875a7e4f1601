// All that the styling library gets of React Native in the browser, see metro.config.js. Any other component is styled
// as `styled(FlatList)`, and so is loaded with the screen that has it; floors.mjs refuses `styled.FlatList`.
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

module.exports = { Pressable, ScrollView, StyleSheet, Text, TextInput, View };
