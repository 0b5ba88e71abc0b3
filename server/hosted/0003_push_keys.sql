-- The push function really sends. A hosted project keeps its key pair among its secrets.
drop table local_server.pushes;
create table local_server.push_keys (
  single boolean primary key default true check (single),
  public_key text not null,
  private_key text not null
);
