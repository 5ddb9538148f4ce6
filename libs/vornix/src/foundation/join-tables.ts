type Joined<Table> = (Table extends unknown ? (table: Table) => void : never) extends (
  all: infer All,
) => void
  ? { [Name in keyof All]: All[Name] }
  : never;

/** Merges tables. Entries of later tables override earlier ones. The result has no prototype. */
export const joinTables = <Tables extends object[]>(...tables: Tables): Joined<Tables[number]> =>
  Object.assign(Object.create(null), ...tables);
