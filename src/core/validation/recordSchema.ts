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

/** Reads a value of each type from the forms in which services write it; undefined for one of another type. */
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

const sizeOf = (value: unknown): number =>
  typeof value === 'number' ? value : Object.keys(value ?? {}).length;

export type Shape = Readonly<Record<string, Schema<unknown>>>;

/** A record that is read by itself is always there; only as the field of another may it be absent. */
type Whole<Value> = [NonNullable<Value>] extends [Record<string, unknown>]
  ? Exclude<Value, undefined>
  : Value;

type FieldOf<Of> = Of extends Schema<infer Value> ? Value : never;

/** What a schema gives. */
export type ValueOf<Of> = Whole<FieldOf<Of>>;

type RecordOf<Fields extends Shape> = { -readonly [Field in keyof Fields]: FieldOf<Fields[Field]> };

interface Steps {
  type: keyof typeof READERS;
  isLenient?: boolean;
  isNullable?: boolean;
  isRequired?: boolean;
  fallback?: unknown;
  transform?: (value: unknown) => unknown;
  allowed?: readonly unknown[];
  length?: number;
  least?: number;
  pattern?: RegExp;
  /** Stands in for a value that breaks the schema. */
  substitute?: { value: unknown };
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

  /** The fields of a record. A record inside another stays absent when it is missing, unless it has a default. */
  shape<Fields extends Shape>(fields: Fields): Schema<RecordOf<Fields> | undefined> {
    return this.with({ fields });
  }

  /** The elements of a list. */
  of<Element>(element: Schema<Element>): Schema<Exclude<Element, undefined>[]> {
    return this.with({ element });
  }

  /** The entries of a record whose keys are not known beforehand. */
  values<Element>(element: Schema<Element>): Schema<Record<string, Exclude<Element, undefined>> | undefined> {
    return this.with({ element });
  }

  /** For a record, `{}` gives the defaults of its fields. */
  default(fallback: Partial<Exclude<Value, undefined>>): Schema<Exclude<Value, undefined>> {
    return this.with({ fallback });
  }

  /** A value that breaks this schema in any way spoils nothing around it: the given one takes its place. */
  orElse<Other>(value: Other): Schema<Value | Other> {
    return this.with({ substitute: { value } });
  }

  nullable(): Schema<Value | null> {
    return this.with({ isNullable: true });
  }

  /** Sees the value as it came, unless it is missing. Where it gives nothing, the default holds. */
  transform(transform: (value: unknown) => Value | undefined): Schema<Value> {
    return this.with({ transform });
  }

  /** Neither missing, null nor a blank text. */
  required(): Schema<NonNullable<Value>> {
    return this.with({ isRequired: true });
  }

  oneOf<const Allowed extends Value>(
    allowed: readonly Allowed[],
  ): Schema<Allowed | Extract<Value, null | undefined>> {
    return this.with({ allowed });
  }

  /** The exact length of a text. */
  length(length: number): Schema<Value> {
    return this.with({ length });
  }

  /** The least that a number may be, or how many entries a list or a table needs. */
  min(least: number): Schema<Value> {
    return this.with({ least });
  }

  matches(pattern: RegExp): Schema<Value> {
    return this.with({ pattern });
  }

  /** Converts types and fills in defaults. It asks no rule, and throws only for a wrong type outside `UIFF`. */
  cast(value: unknown, options?: CastOptions): Whole<Value> {
    return this.readOrThrow(value, { ...options, isJudged: false, errors: [] });
  }

  /** The value as `cast` gives it; throws with all that is wrong with it. */
  validateSync(value: unknown, options?: CastOptions): Whole<Value> {
    return this.readOrThrow(value, { ...options, isJudged: true, errors: [] });
  }

  async validate(value: unknown, options?: CastOptions): Promise<Whole<Value>> {
    return this.validateSync(value, options);
  }

  /** A message for each field that breaks the schema. */
  problemsOf(value: unknown): string[] {
    const errors: string[] = [];
    this.read(value, '', { isJudged: true, errors });
    return errors;
  }

  isValidSync(value: unknown): boolean {
    return this.problemsOf(value).length === 0;
  }

  private with<Next>(steps: Partial<Steps>): Schema<Next> {
    return new Schema({ ...this.steps, ...steps });
  }

  private readOrThrow(value: unknown, reading: Reading): Whole<Value> {
    const read = this.read(value, '', reading);
    if (reading.errors.length > 0) throw new ValidationError(reading.errors);
    return read as Whole<Value>;
  }

  private read(given: unknown, path: string, reading: Reading, isField = false): unknown {
    const { substitute } = this.steps;
    if (!substitute) return this.readValue(given, path, reading, isField);
    const errors: string[] = [];
    const value = this.readValue(given, path, { ...reading, isJudged: true, errors }, isField);
    return errors.length > 0 || value === undefined ? substitute.value : value;
  }

  private readValue(given: unknown, path: string, reading: Reading, isField: boolean): unknown {
    const { fallback, isLenient, isNullable, transform, type } = this.steps;
    const complain = (problem: string) => void reading.errors.push(`${path || 'the value'} ${problem}`);

    const raw = transform && given !== undefined && given !== null ? transform(given) : given;
    let value = raw === undefined || raw === null ? undefined : (READERS[type](raw) as unknown);
    if (raw === null && isNullable) value = null;
    else if (value === undefined && raw !== undefined && !isLenient) return complain(`must be a ${type}`);
    if (value === undefined) value = fallback;

    const problem = reading.isJudged && this.problemOf(value);
    if (problem) return complain(problem);
    if (value === null || (value === undefined && isField)) return value;

    const read = this.readParts(value, path, reading);
    // A list of nothing but bad entries must not pass for an empty one.
    const isEmptied = this.steps.element?.steps.substitute && sizeOf(value) > 0 && sizeOf(read) === 0;
    return isEmptied ? complain('has no good entry') : read;
  }

  private problemOf(value: unknown): string | undefined {
    const { allowed, isRequired, least, length, pattern } = this.steps;
    const isMissing = value === undefined || value === null;
    if (isRequired && (isMissing || (typeof value === 'string' && !value.trim()))) return 'is required';
    if (isMissing) return undefined;
    if (allowed && !allowed.includes(value)) return `must be one of ${allowed.join(', ')}`;
    if (length !== undefined && String(value).length !== length) return `must have ${length} characters`;
    if (least !== undefined && sizeOf(value) < least) return `must be at least ${least}`;
    if (pattern && !pattern.test(String(value))) return `must match ${pattern}`;
    return undefined;
  }

  private readParts(value: unknown, path: string, reading: Reading): unknown {
    const { element, fields } = this.steps;
    const below = (name: string): string => (path ? `${path}.${name}` : name);
    if (Array.isArray(value)) {
      // Always a new list: the default is shared by all who lack one.
      if (!element) return [...value];
      return value
        .map((item, index) => element.read(item, `${path}[${index}]`, reading))
        .filter((item) => item !== undefined);
    }
    if (element && isRecord(value)) {
      const entries = Object.entries(value).map(([key, item]) => [
        key,
        element.read(item, below(key), reading),
      ]);
      return Object.fromEntries(entries.filter(([, item]) => item !== undefined));
    }
    if (!fields) return value;
    const source = isRecord(value) ? value : {};
    const record = reading.stripUnknown ? {} : { ...source };
    for (const [name, field] of Object.entries(fields)) {
      const read = field.read(source[name], below(name), reading, true);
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
