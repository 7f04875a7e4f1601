/** A record broke its schema; `errors` names every field that did, never a value. */
export class ValidationError extends Error {
  readonly errors: readonly string[];

  constructor(errors: readonly string[]) {
    super(errors.join('; '));
    this.name = 'ValidationError';
    this.errors = errors;
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const YES: readonly unknown[] = [true, 'true', 1, '1'];
const NO: readonly unknown[] = [false, 'false', 0, '0'];

/** Each type out of the forms in which services write it; undefined for a value that is none of them. */
const READERS = {
  text: (value: unknown) => (typeof value === 'object' ? undefined : String(value)),
  number: (value: unknown) => {
    const read = typeof value === 'string' && value.trim() ? Number(value) : value;
    return Number.isFinite(read) ? read : undefined;
  },
  flag: (value: unknown) => YES.includes(value) || (NO.includes(value) ? false : undefined),
  list: (value: unknown) => (Array.isArray(value) ? value : undefined),
  record: (value: unknown) => (isRecord(value) ? value : undefined),
};

type Shape = Readonly<Record<string, Schema<unknown>>>;

/** What a schema gives. */
export type ValueOf<Of> = Of extends Schema<infer Value> ? Value : never;

type RecordOf<Fields extends Shape> = { -readonly [Field in keyof Fields]: ValueOf<Fields[Field]> };

interface Steps {
  type: keyof typeof READERS;
  isLenient?: boolean;
  isNullable?: boolean;
  isRequired?: boolean;
  fallback?: unknown;
  transform?: (value: unknown) => unknown;
  allowed?: readonly unknown[];
  length?: number;
  fields?: Shape;
  element?: Schema<unknown>;
}

interface CastOptions {
  /** Drops the fields that the schema does not name. */
  stripUnknown?: boolean;
}

interface Reading extends CastOptions {
  /** Whether the rules count as well as the types. */
  isJudged: boolean;
  errors: string[];
}

/** The description of a value in an answer or a request. Every step gives a new schema. */
export class Schema<Value> {
  private readonly steps: Steps;

  constructor(steps: Steps) {
    this.steps = steps;
  }

  /** For what a back end sends: a null, or a value that can't be read as this type, counts as missing. */
  UIFF(): Schema<Value> {
    return this.with({ isLenient: true });
  }

  /** The fields of a record. A missing record is read as an empty one, so that they get their defaults. */
  shape<Fields extends Shape>(fields: Fields): Schema<RecordOf<Fields>> {
    return this.with({ fields });
  }

  /** The elements of a list. */
  of<Element>(element: Schema<Element>): Schema<Element[]> {
    return this.with({ element });
  }

  default(fallback: Exclude<Value, undefined>): Schema<Exclude<Value, undefined>> {
    return this.with({ fallback });
  }

  nullable(): Schema<Value | null> {
    return this.with({ isNullable: true });
  }

  /** Sees the value as it came, unless it is missing. Where it gives nothing, the default holds. */
  transform(transform: (value: unknown) => Value | undefined): Schema<Value> {
    return this.with({ transform });
  }

  /** Neither missing, null nor the empty text. */
  required(): Schema<NonNullable<Value>> {
    return this.with({ isRequired: true });
  }

  oneOf<Allowed extends Value>(
    allowed: readonly Allowed[],
  ): Schema<Allowed | Extract<Value, null | undefined>> {
    return this.with({ allowed });
  }

  /** The exact length of a text. */
  length(length: number): Schema<Value> {
    return this.with({ length });
  }

  /** Converts types and fills in defaults. It asks no rule, and throws only for a wrong type outside `UIFF`. */
  cast(value: unknown, options?: CastOptions): Value {
    return this.readOrThrow(value, { ...options, isJudged: false, errors: [] });
  }

  /** The value as `cast` gives it, or a rejection with all that is wrong with it. */
  async validate(value: unknown, options?: CastOptions): Promise<Value> {
    return this.readOrThrow(value, { ...options, isJudged: true, errors: [] });
  }

  isValidSync(value: unknown): boolean {
    const errors: string[] = [];
    this.read(value, '', { isJudged: true, errors });
    return errors.length === 0;
  }

  private with<Next>(steps: Partial<Steps>): Schema<Next> {
    return new Schema({ ...this.steps, ...steps });
  }

  private readOrThrow(value: unknown, reading: Reading): Value {
    const read = this.read(value, '', reading);
    if (reading.errors.length > 0) throw new ValidationError(reading.errors);
    return read as Value;
  }

  private read(given: unknown, path: string, reading: Reading): unknown {
    const { fallback, isLenient, isNullable, transform, type } = this.steps;
    const complain = (problem: string) => void reading.errors.push(`${path || 'the value'} ${problem}`);

    const raw = transform && given !== undefined && given !== null ? transform(given) : given;
    let value = raw === undefined || raw === null ? undefined : (READERS[type](raw) as unknown);
    if (raw === null && isNullable) value = null;
    else if (value === undefined && raw !== undefined && !isLenient) return complain(`must be a ${type}`);
    if (value === undefined) value = fallback;

    const problem = reading.isJudged && this.problemOf(value);
    if (problem) return complain(problem);
    return value === null ? null : this.readParts(value, path, reading);
  }

  private problemOf(value: unknown): string | undefined {
    const { allowed, isRequired, length } = this.steps;
    const isMissing = value === undefined || value === null;
    if (isRequired && (isMissing || value === '')) return 'is required';
    if (isMissing) return undefined;
    if (allowed && !allowed.includes(value)) return `must be one of ${allowed.join(', ')}`;
    if (length !== undefined && String(value).length !== length) return `must have ${length} characters`;
    return undefined;
  }

  private readParts(value: unknown, path: string, reading: Reading): unknown {
    const { element, fields } = this.steps;
    if (Array.isArray(value)) {
      // Always a new list: the default is shared by all who lack one.
      if (!element) return [...value];
      return value.map((item, index) => element.read(item, `${path}[${index}]`, reading));
    }
    if (!fields) return value;
    const source = isRecord(value) ? value : {};
    const record = reading.stripUnknown ? {} : { ...source };
    for (const [name, field] of Object.entries(fields)) {
      const read = field.read(source[name], path ? `${path}.${name}` : name, reading);
      if (read === undefined) delete record[name];
      else record[name] = read;
    }
    return record;
  }
}

/** Where a schema starts: `schema.object().UIFF().shape({ city: schema.string().UIFF().default('') })`. */
export const schema = {
  string: () => new Schema<string | undefined>({ type: 'text' }),
  number: () => new Schema<number | undefined>({ type: 'number' }),
  boolean: () => new Schema<boolean | undefined>({ type: 'flag' }),
  array: () => new Schema<unknown[] | undefined>({ type: 'list' }),
  object: () => new Schema<Record<string, unknown> | undefined>({ type: 'record' }),
};
