import { service } from '../../requests/service';
import { aText } from '../../validation/expected';
import { getLinkToCMSImage } from '../linkToCMSImage';

/** The text of an SVG picture, by the path or the whole address that the CMS gives for it. Only `CMSDrawing` may draw it. */
export const fetchDrawing = service<string, string>({
  name: 'drawing',
  url: (image) => (image.startsWith('https://') ? image : getLinkToCMSImage(image)),
  method: 'GET',
  isTextAnswer: true,
  expects: aText.matches(/<svg[\s>]/),
  event: null,
});
