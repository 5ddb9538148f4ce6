type Joined<Table> = (Table extends unknown ? (table: Table) => void : never) extends (
  all: infer All,
) => void
  ? { [Name in keyof All]: All[Name] }
  : never;

/**
 * Makes one table of several; a later one wins. For tables of hundreds of entries, which engines
 * grow some fifty times as fast without a prototype as by spreading.
 */
export const joinTables = <Tables extends object[]>(...tables: Tables): Joined<Tables[number]> =>
  Object.assign(Object.create(null), ...tables);
