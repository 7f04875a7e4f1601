import type { ImageRequireSource } from 'react-native';
import type { CobrandCardId } from '@/member/card/cobrands';

const FACES: Record<CobrandCardId, ImageRequireSource> = {
  ZQXGLD: require('./ZQXGLD_NEW.png'),
  ZQXGRN: require('./ZQXGRN_NEW.png'),
  ZQXPLT: require('./ZQXPLT_NEW.png'),
  SECLAS: require('./SECLAS_2.png'),
  SEIFNT: require('./SEIFNT_2.png'),
  SEPLAT: require('./SEPLAT_2.png'),
};

/** The face of a co-brand card, or nothing for a code that is none. One issuer's cards lie, the other's stand. */
export const getCobrandCardImage = (code: string): ImageRequireSource | undefined =>
  Object.hasOwn(FACES, code) ? FACES[code as CobrandCardId] : undefined;
