import type { ModelChange, ModelRecord } from './records';

/** A portrait and its named expressions, so that the compiler knows the names. */
export const portrait = <Change extends string = never>(
  record: ModelRecord,
  changes: Record<Change, ModelChange<NoInfer<Change>>> = {} as Record<Change, never>,
) => ({ ...record, ...changes });
