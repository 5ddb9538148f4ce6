type Joined<Table> = (Table extends unknown ? (table: Table) => void : never) extends (
  all: infer All,
) => void
  ? { [Name in keyof All]: All[Name] }
  : never;

/**
 * Merges tables; later ones win. For tables of hundreds of entries: without a prototype, this is
 * some fifty times as fast as spreading.
 */
export const joinTables = <Tables extends object[]>(...tables: Tables): Joined<Tables[number]> =>
  Object.assign(Object.create(null), ...tables);
