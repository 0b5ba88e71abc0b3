-- The socket and the file buckets of a hosted project ask row rights alone, so there a void token is
-- kept out by a policy. A table that is published later needs one as well.
do $$
declare
  name text;
begin
  for name in
    select format('%I.%I', schemaname, tablename) from pg_publication_tables
    where pubname = 'supabase_realtime'
    union all select 'storage.objects'
  loop
    execute format(
      'create policy "the token counts" on %s as restrictive to authenticated
       using ((select private.token_counts()))', name);
  end loop;
end;
$$;
