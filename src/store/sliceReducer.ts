/**
 * For actions that name the field to set, such as `{ paraKey: 'name', paraValue: 'Li' }`. In this example,
 * `key` is 'paraKey' and `value` is 'paraValue'.
 */
interface FieldKeys {
  key: string;
  value: string;
}

/** What an action changes: the listed fields, the field that the action names, or what a function returns. */
type Entry<State> = readonly (keyof State)[] | FieldKeys | ((action: never, state: State) => Partial<State>);

type Payload<State, Handler> = Handler extends readonly (infer Field extends keyof State)[]
  ? Pick<State, Field>
  : Handler extends FieldKeys
    ? FieldChange<State, Handler['key'], Handler['value']>
    : Handler extends (action: infer Action, state: never) => unknown
      ? unknown extends Action
        ? object
        : Action
      : never;

/** An action that is listed in `Table`, such as `{ type: 'UPDATE_CUR_ROLE', curRole: 'A000' }`. */
type Handled<State, Table> = {
  [Type in keyof Table & string]: { type: Type } & Payload<State, Table[Type]>;
}[keyof Table & string];

/** The payload of actions created by a `fieldSetter`. */
export type FieldChange<State, KeyName extends string = 'paraKey', ValueName extends string = 'paraValue'> = {
  [Key in keyof State]-?: Record<KeyName, Key> & Record<ValueName, State[Key]>;
}[keyof State];

/** Creates a slice's reducer from a table of action types and what they change. */
export function sliceReducer<State extends object, const Table extends Partial<Record<string, Entry<State>>>>(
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
