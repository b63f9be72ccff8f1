/** What an action calls the one field that it writes, and what goes into it. */
interface Setting {
  key: string;
  value: string;
}

/** The fields that an action brings under their own names, the one that it writes, or what else it changes. */
type Entry<State> = readonly (keyof State)[] | Setting | ((action: never, state: State) => Partial<State>);

type Payload<State, Handler> = Handler extends readonly (infer Field extends keyof State)[]
  ? Pick<State, Field>
  : Handler extends Setting
    ? FieldChange<State, Handler['key'], Handler['value']>
    : Handler extends (action: infer Action, state: never) => unknown
      ? unknown extends Action
        ? object
        : Action
      : never;

/** The actions that a table handles: what its handlers read is what they have to carry. */
type Handled<State, Table> = {
  [Type in keyof Table & string]: { type: Type } & Payload<State, Table[Type]>;
}[keyof Table & string];

/** The payload of a `fieldSetter`. */
export type FieldChange<State, KeyName extends string = 'paraKey', ValueName extends string = 'paraValue'> = {
  [Key in keyof State]-?: Record<KeyName, Key> & Record<ValueName, State[Key]>;
}[keyof State];

/** A slice reducer from a table: each action type it handles, and the fields that the action changes. */
export function createSlice<State extends object, const Table extends Partial<Record<string, Entry<State>>>>(
  initialState: State,
  table: Table,
) {
  const handlers: Partial<Record<string, Entry<State>>> = table;
  return (state: State = initialState, action: Handled<State, Table>): State => {
    const handler = handlers[action.type];
    if (!handler) return state;
    if (typeof handler === 'function') return { ...state, ...handler(action as never, state) };
    const payload = action as unknown as Record<keyof State | string, unknown>;
    if ('key' in handler) return { ...state, [payload[handler.key] as keyof State]: payload[handler.value] };
    return { ...state, ...Object.fromEntries(handler.map((field) => [field, payload[field]])) };
  };
}
