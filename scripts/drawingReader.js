// What reads a drawing from its text, see metro.config.js: in the browser it comes with the first drawing of the CMS.
import { parse, SvgAst } from 'react-native-svg/lib/module/xml';

module.exports = { parse, SvgAst };
