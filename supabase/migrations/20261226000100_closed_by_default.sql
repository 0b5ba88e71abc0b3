-- Nothing that later migrations create is open to pages until it is granted by name.
alter default privileges revoke execute on functions from public;
alter default privileges in schema public revoke all on tables from anon, authenticated;
alter default privileges in schema public revoke all on sequences from anon, authenticated;
alter default privileges in schema public revoke all on functions from anon, authenticated;

-- What pages never see: password hashes, the key of the students' tokens, shared rules.
create schema private;
grant usage on schema private to anon, authenticated, service_role;
