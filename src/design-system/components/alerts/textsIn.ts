import type { View } from 'react-native';

type Node = View['childNodes'][number];

/** What stands in a view of a phone, text by text: `textContent` would put them together without a space. */
export const textsIn = (node: Node): string[] =>
  node.nodeName === 'RN:Paragraph' ? [node.textContent] : Array.from(node.childNodes).flatMap(textsIn);
