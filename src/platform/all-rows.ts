// The backend answers at most a thousand rows to one request, and doesn't say that it stopped.

const pageSize = 1000;

interface Query<Row> {
  range(
    from: number,
    to: number,
  ): PromiseLike<{ data: Row[] | null; count?: number | null; error: { message: string } | null }>;
}

/**
 * Every row of a query, page by page. Its order must end in a unique column, or pages may overlap.
 * A query that asks for its `count` is spared the empty page after a full one.
 * Rejects when any page fails: half a list would pass for the whole.
 */
export async function readAllRows<Row>(query: () => Query<Row>, most = Infinity): Promise<Row[]> {
  const rows: Row[] = [];
  while (rows.length < most) {
    const wanted = Math.min(pageSize, most - rows.length);
    const { data, count, error } = await query().range(rows.length, rows.length + wanted - 1);
    if (error) throw new Error(error.message);
    rows.push(...(data ?? []));
    if (!data || data.length < wanted || rows.length === count) break;
  }
  return rows;
}
